/**
 * Of every bundle's stack. The screens draw their own headers, and a screen is as high as the window: in a browser it
 * would else grow with its content, and its header scroll away.
 */
export const STACK_OPTIONS = { headerShown: false, cardStyle: { flex: 1 } } as const;
