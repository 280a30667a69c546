import { useRef, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { DashboardSectionId } from './dashboardNames';
import { layoutConfigHandler } from './layoutConfigHandler';

interface SectionProps {
  id: DashboardSectionId;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The root of each section: the dashboard scrolls to it by its name. It stays, empty, when there is nothing to show. */
export const DashboardSection = ({ id, style, children }: SectionProps) => {
  const view = useRef<View>(null);
  return (
    <View
      ref={view}
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) =>
        layoutConfigHandler.setLayoutForIndex(id, {
          ...layout,
          getLayoutConfigs: layoutConfigHandler.getLayoutHandler(view),
        })
      }
      style={style}
      testID={id}
    >
      {children}
    </View>
  );
};
