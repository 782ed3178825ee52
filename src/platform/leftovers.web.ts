/** Browsers keep no copies of picked files. */
export function deleteLeftovers(): void {}
