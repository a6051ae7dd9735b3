export * from './betConstants'
export * from './betGrades'
export * from './betTexts'
export * from './toWin'
