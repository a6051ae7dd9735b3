/**
 * The product's initials on a square of 24 units: the rising stroke of the X is the accent. Kept free of the phone
 * toolkit, for scripts that draw.
 */
export const initials = {
  letters: 'M2 6.5H11.4M6.7 6.5V19M12.2 5L21.4 19',
  accent: 'M21.4 5L12.2 19',
  strokeWidth: 3,
}
