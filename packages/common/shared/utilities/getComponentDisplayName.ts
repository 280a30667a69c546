/** How a wrapped component is called in a log or an inspector. */
export const getComponentDisplayName = (component: { displayName?: string; name?: string }): string =>
  component.displayName || component.name || 'Component';
