/*
 * Wraps a tab's content in a view and reports that view, with its name, content and measured
 * place, to the shared owner tab refs whenever it is laid out.
 */
import { useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { setOwnerTabRefs } from '../../shared/ownerTabRefs';

interface OwnerTabAnchorProps {
  name?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lets the owner's first tour point at a tab. */
export const OwnerTabAnchor = ({ name = '', style, children }: OwnerTabAnchorProps) => {
  // React fills this on mount, so the layout handler can pass on the native view itself.
  const view = useRef<View>(null);
  return (
    <View
      ref={view}
      onLayout={({ nativeEvent: { layout } }) =>
        setOwnerTabRefs(view.current, name, {
          element: children,
          layoutConfig: { ...layout, pageX: layout.x, pageY: layout.y },
        })
      }
      style={style}
    >
      {children}
    </View>
  );
};
