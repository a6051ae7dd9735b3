declare module '*.png' {
  const picture: import('react-native').ImageRequireSource
  export default picture
}

declare module '*.gif' {
  const picture: import('react-native').ImageRequireSource
  export default picture
}
