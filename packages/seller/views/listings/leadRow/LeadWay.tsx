/*
 * Gives the ways to reach a lead one look. The face is separate from the button, so that the chat,
 * which has its own press handling, can use it too.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface LeadWayFaceProps {
  Icon: LucideIcon;
  title: string;
}

/** How a way to reach a lead looks: small, for several stand side by side. */
export const LeadWayFace = ({ Icon, title }: LeadWayFaceProps) => (
  <View style={styles.way}>
    <Icon color={ROLES.light.accent} size={18} />
    <RoleText kind="note" numberOfLines={1} tone="accent">
      {title}
    </RoleText>
  </View>
);

/**
 * Takes the face's props as well, which go on to it unchanged.
 */
interface LeadWayProps extends LeadWayFaceProps {
  onPress: () => void;
  /** There is no number. */
  isMissing?: boolean;
  testID?: string;
}

/**
 * A missing number dims the button to 0.4 and marks it as disabled for screen readers; onPress is
 * handed on all the same. The label is the full title, even where the face cuts it to one line.
 */
export const LeadWay = ({ onPress, isMissing = false, testID, ...face }: LeadWayProps) => (
  <PressArea
    accessibilityLabel={face.title}
    accessibilityState={{ disabled: isMissing }}
    onPress={onPress}
    style={[styles.button, isMissing && styles.missing]}
    testID={testID}
  >
    <LeadWayFace {...face} />
  </PressArea>
);

/**
 * Buttons in a row grow to share its width, and the face keeps each at least 48 high.
 */
const styles = StyleSheet.create({
  button: { flexGrow: 1 },
  missing: { opacity: 0.4 },
  way: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
});
