import { createElement, type ComponentType, type ReactNode } from 'react';

type Gate = ComponentType<{ children?: ReactNode }>;
interface Row {
  getComponent: () => unknown;
}

/** A row of a navigator or a tab bar, with its page inside the wrapper. */
export const rowBehind = <Given extends Row>(Wrapper: Gate, row: Given): Given => {
  // Made once, when the page is first opened: a new component each time would throw the page's state away.
  let made: ComponentType<object> | undefined;
  const getComponent = (): unknown => {
    if (!made) {
      const Page = row.getComponent() as ComponentType<object>;
      made = (given) => <Wrapper>{createElement(Page, given)}</Wrapper>;
    }
    return made;
  };
  return { ...row, getComponent };
};

/** The same for each row of a capability. */
export const rowsBehind = <Rows extends object>(Wrapper: Gate, rows: Rows): Rows =>
  Object.fromEntries(
    Object.entries(rows).map(([name, row]: [string, Row]) => [name, rowBehind(Wrapper, row)]),
  ) as Rows;
