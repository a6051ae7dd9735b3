/** The bundler's way to import every file of a folder that fits a pattern. */
declare namespace NodeJS {
  interface Require {
    context(folder: string, deep: boolean, pattern: RegExp): { keys(): string[]; (key: string): unknown }
  }
}
