import { useState } from 'react';
import type { StyleProp } from 'react-native';
import type { StyleFactory } from './styleCache';
import { createStyleCache } from './styleCache';

interface StyleOptions {
  /** False keeps the first `style` until another value changes, for callers that write it anew in every render. */
  watchStyle?: boolean;
}

/**
 * The factory's styles for `params`, with the caller's `params.style` over them.
 * They are built anew when a value of `params` changes, not when the record around them does.
 */
export const useStyles = <Styles extends object, Params extends object = object>(
  factory?: StyleFactory<Params, Styles>,
  params?: Params & { style?: StyleProp<object> },
  { watchStyle = true }: StyleOptions = {},
): Styles => {
  const [mergedStyles] = useState(createStyleCache<Styles>);
  const { style, ...rest } = params ?? {};
  return mergedStyles(factory, rest as Params, style, [
    ...Object.entries(rest).flat(),
    watchStyle ? style : undefined,
  ]);
};
