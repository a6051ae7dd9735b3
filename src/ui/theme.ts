export * from './images'
export { default as LoadingGif } from '@/assets/gifs/loading.gif'
export { material, opacityColor, palette, toLinealGradient, type ColorName } from './palette'
export * from './pictures'
