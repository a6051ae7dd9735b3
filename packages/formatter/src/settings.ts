/** What the package can't know by itself; the app fills it in when it reads its own configuration. */
export const formatterSettings = {
  /** Where the image service is found, without a slash at the end. */
  imageHost: '',
}
