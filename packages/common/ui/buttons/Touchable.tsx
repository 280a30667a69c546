import type { ReactElement } from 'react';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

export interface TouchableProps extends PressAreaProps {
  children: ReactElement;
}

/** Lets its one child be pressed, and a little around it. */
export const Touchable = ({ hitSlop = 12, ...rest }: TouchableProps) => (
  <PressArea {...rest} hitSlop={hitSlop} />
);
