/*
 * Lays out the bar above a web page: back, an optional close button, the title and whatever the
 * screen adds at the end. It holds no state and only calls what it is given, so the screens decide
 * what back and close mean.
 */
import type { ReactNode } from 'react';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { HEADER_HEIGHT } from '@tavreno/common/ui/headers/ScreenHeader';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface WebViewHeaderProps {
  title?: string;
  onBack: () => void;
  /** Leaves at once, where back would lead to the page before. */
  onClose?: () => void;
  children?: ReactNode;
}

/**
 * The close button exists only when onClose is passed. Both web view screens pass it once
 * isFurther holds, and leave it undefined before.
 */
export const WebViewHeader = ({ title, onBack, onClose, children }: WebViewHeaderProps) => (
  <View style={styles.bar}>
    <HeaderBackButton color={ROLES.light.text} onPress={onBack} />
    {onClose && (
      <PressArea accessibilityLabel="Close" hitSlop={8} onPress={onClose}>
        <X color={ROLES.light.text} size={24} />
      </PressArea>
    )}
    <RoleText kind="heading" numberOfLines={1} style={styles.title}>
      {title}
    </RoleText>
    {children}
  </View>
);

/**
 * The title takes all the width left over and is cut to one line, so a long one can't push the
 * children out of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    height: HEADER_HEIGHT,
    paddingRight: 16,
  },
  title: { flex: 1 },
});
