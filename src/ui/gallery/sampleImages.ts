// The trailing "#" swallows what the app appends to ask the image host for a size.
const draw = (width: number, height: number, content: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
  )}#`

/** Stand in for the image host's pictures. */
export const sampleImages = {
  jets: draw(100, 100, '<circle cx="50" cy="50" r="46" fill="#115740"/><path d="M20 62L80 30 66 72z" fill="white"/>'),
  bills: draw(
    100,
    100,
    '<rect x="6" y="6" width="88" height="88" rx="20" fill="#00338D"/><path d="M24 64Q50 14 76 64z" fill="#C60C30"/>',
  ),
  player: draw(
    100,
    100,
    '<rect width="100" height="100" fill="#C9D6E8"/><circle cx="50" cy="40" r="18" fill="#8D5B3E"/><path d="M14 100a36 34 0 0 1 72 0z" fill="#115740"/>',
  ),
  book: draw(
    120,
    40,
    '<rect width="120" height="40" rx="6" fill="#12355B"/><text x="60" y="27" font-family="Lato, sans-serif" font-weight="900" font-size="20" fill="white" text-anchor="middle">NORTHBET</text>',
  ),
  otherBook: draw(
    120,
    40,
    '<text x="60" y="28" font-family="Lato, sans-serif" font-weight="900" font-size="24" fill="#D7263D" text-anchor="middle">Oddly</text>',
  ),
}
