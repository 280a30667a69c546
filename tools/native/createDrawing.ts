/**
 * Keeps a phone's views as plain records in memory, so that the texts of a root can be read back.
 * Through `manager` a renderer creates and clones views, gathers the topmost in a child set and
 * hands that set to `completeRoot`, which files it under the root's number. `textOf` walks the
 * filed views, so a set that was never handed over doesn't show.
 */
interface View {
  name: string;
  props: Record<string, unknown>;
  children: View[];
}

const nothing = (): undefined => undefined;

/**
 * A view's own text comes before its children's. Missing and empty texts drop out, so they leave
 * no double spaces.
 */
const textOf = ({ props, children }: View): string =>
  [props.text, ...children.map(textOf)].filter(Boolean).join(' ');

/** Takes what React draws on a phone, and keeps the views that each root last asked for. */
export const createDrawing = () => {
  const roots = new Map<number, View[]>();
  return {
    textOf: (root: number): string => (roots.get(root) ?? []).map(textOf).join(' '),
    manager: {
      createNode: (_tag: number, name: string, _root: number, props: View['props'] | null): View => ({
        name,
        props: props ?? {},
        children: [],
      }),
      cloneNode: (view: View): View => ({ ...view }),
      // Children come one by one afterwards.
      cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
      // The change is laid over the old props: `{ a: 1, b: 2 }` with `{ b: 3 }` gives `{ a: 1, b:
      // 3 }`.
      cloneNodeWithNewProps: (view: View, change: View['props']): View => ({
        ...view,
        props: { ...view.props, ...change },
      }),
      cloneNodeWithNewChildrenAndProps: (view: View, change: View['props']): View => ({
        ...view,
        children: [],
        props: { ...view.props, ...change },
      }),
      createChildSet: (): View[] => [],
      appendChild: (parent: View, child: View): View => {
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (views: View[], child: View): void => void views.push(child),
      completeRoot: (root: number, views: View[]): void => void roots.set(root, views),
      registerEventHandler: nothing,
      measure: nothing,
      measureInWindow: nothing,
      measureLayout: nothing,
      configureNextLayoutAnimation: nothing,
      sendAccessibilityEvent: nothing,
      setNativeProps: nothing,
      dispatchCommand: nothing,
      setIsJSResponder: nothing,
      unstable_DefaultEventPriority: 16,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 4,
      unstable_IdleEventPriority: 0x10000000,
      unstable_getCurrentEventPriority: () => 16,
    },
  };
};
