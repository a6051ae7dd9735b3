/** The store's version is never newer than the app that asks, unless a test says so. */
export class StorePages {
  version = '1.0.0'

  lookup(bundleId: string | null): object {
    return { resultCount: 1, results: [{ bundleId, version: this.version }] }
  }

  details(): string {
    const version = this.version.replace(/[^\d.]/g, '')
    return `<!doctype html><title>Tavrix</title><div><div>Current Version</div><span><span>${version}</span></span></div>`
  }
}
