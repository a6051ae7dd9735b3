/** For steps that the libraries would wait for without end. What comes later than `patience` milliseconds is ignored. */
export function inTime<Result>(step: Promise<Result>, patience: number): Promise<Result> {
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(Object.assign(new Error('No answer in time'), { code: 'deadline-exceeded' }))
    const timer = setTimeout(giveUp, patience)
    step.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}
