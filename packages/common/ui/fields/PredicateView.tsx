import type { ReactNode } from 'react';
import { Children } from 'react';
import { View } from 'react-native';

interface PredicateViewProps {
  /** A value, or a function that gives one. */
  predicate?: unknown;
  children?: ReactNode;
}

/** Shows its children when the predicate holds. */
export const PredicateView = ({ predicate = false, children }: PredicateViewProps) => {
  if (!(typeof predicate === 'function' ? predicate() : predicate)) return null;
  return Children.count(children) > 1 ? <View>{children}</View> : children;
};
