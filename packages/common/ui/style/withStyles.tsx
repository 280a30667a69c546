import type { ComponentPropsWithRef, ComponentType, ElementType, Ref } from 'react';
import { useState } from 'react';
import type { StyleProp } from 'react-native';
import type { StyleFactory } from './styleCache';
import { createStyleCache } from './styleCache';

interface WithStylesOptions<Params> {
  /** The properties that the styles depend on; all of them when it is empty. */
  propKeys?: readonly (keyof Params)[];
  /** A native view takes the result as `style`; a component gets named styles as `styles`. */
  isCoreComponent?: boolean;
}

/** The styles are computed; `style` lies over them, and `styles` takes their place. */
export type StyledProps<Props, Params> = Omit<Props, 'style' | 'styles'> &
  Params & { style?: StyleProp<object>; styles?: Props extends { styles?: infer Styles } ? Styles : never };

interface StyledWrapper<Params> {
  <Target extends ElementType>(
    Component: Target,
  ): ComponentType<StyledProps<ComponentPropsWithRef<Target>, Params>>;
  (Component: undefined): undefined;
}

export const withStyles = <Styles extends object, Params extends object = object>(
  factory?: StyleFactory<Params, Styles>,
  { propKeys = [], isCoreComponent = false }: WithStylesOptions<Params> = {},
): StyledWrapper<Params> => {
  const target = isCoreComponent ? 'style' : 'styles';

  const wrap = (Component?: ComponentType<object>) => {
    if (!Component) return undefined;

    const Styled = ({ style, ref, ...rest }: Params & { style?: StyleProp<object>; ref?: Ref<unknown> }) => {
      const [mergedStyles] = useState(createStyleCache<Styles>);
      const params = rest as unknown as Params;
      const watch = propKeys.length > 0 ? propKeys.map((key) => params[key]) : Object.entries(rest).flat();
      const props = { ref, [target]: mergedStyles(factory, params, style, watch), ...rest };
      return <Component {...props} />;
    };
    Styled.displayName = `WithStyles(${Component.displayName || Component.name || 'Component'})`;
    return Styled;
  };
  return wrap as StyledWrapper<Params>;
};
