export { material, opacityColor, palette, toLinealGradient, type ColorName } from './palette'
