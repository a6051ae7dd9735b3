/**
 * Tells an attribution service where an installation came from. The product has no account with one, so nothing is
 * loaded and nothing is sent; the start-up calls this one place, where a kit would be started.
 */
export function startAttribution(): void {}
