import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, type ReactNode } from 'react';
import type { LayoutRectangle, StyleProp, ViewStyle } from 'react-native';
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
  const place = useRef<LayoutRectangle>(null);
  const register = useCallback(() => {
    if (place.current)
      layoutConfigHandler.setLayoutForIndex(id, {
        ...place.current,
        getLayoutConfigs: layoutConfigHandler.getLayoutHandler(view),
      });
  }, [id]);
  // A second dashboard may have lain over this one.
  useFocusEffect(register);
  return (
    <View
      ref={view}
      collapsable={false}
      onLayout={({ nativeEvent }) => {
        place.current = nativeEvent.layout;
        register();
      }}
      style={style}
      testID={id}
    >
      {children}
    </View>
  );
};
