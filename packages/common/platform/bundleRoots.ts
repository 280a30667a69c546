/** A native host mounts the registered roots by itself, and asks nothing of their navigation. */
export const offerRootsToHost = (_navigation: () => object): void => {};
