/** A native host mounts the registered roots by itself. */
export const offerRootsToHost = (): void => {};
