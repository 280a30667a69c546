/*
 * Draws one project as a row: picture, up to three texts, and up to two controls. Which controls
 * appear depends on the handlers that are passed: `onAddPress` brings the pin button and
 * `onPressExternalLink` the link, so the same card serves as an offer or as a plain summary. It
 * keeps no state and reports presses to its parent.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import type { PinningProject } from './PinningProject';

interface RecommendedProjectCardProps {
  item: PinningProject;
  /**
   * Side of the square picture, in layout units.
   */
  imageSize: number;
  /** Over the rest, in place of the project’s name. */
  headerText?: string;
  onAddPress?: (project: PinningProject) => void;
  /** Leads to the project’s own page. */
  onPressExternalLink?: () => void;
  /**
   * Lands on the pin button and on the link, not on the card around them.
   */
  testId?: string;
}

/**
 * `headerText` falls back to a field of `item`, so `item` has to stand before it in the parameter
 * list. The accessibility labels keep using the project's name even when another header is shown.
 * Empty parts are filtered out before joining: without a developer, `2 BHK` stands alone and no
 * dot trails behind it.
 */
export const RecommendedProjectCard = ({
  item,
  imageSize,
  headerText = item.propertyName,
  onAddPress,
  onPressExternalLink,
  testId,
}: RecommendedProjectCardProps) => (
  <View style={styles.card}>
    <KitImage source={item.imageUri} style={[styles.picture, { width: imageSize, height: imageSize }]} />
    <View style={styles.texts}>
      <RoleText kind="heading" numberOfLines={2} style={styles.name}>
        {headerText}
      </RoleText>
      <RoleText kind="note" numberOfLines={2} tone="quiet">
        {[item.configTitle, item.developerName].filter(Boolean).join(' · ')}
      </RoleText>
      <RoleText kind="note" numberOfLines={2} tone="quiet">
        {item.location}
      </RoleText>
    </View>
    {onAddPress && (
      <ActionButton
        accessibilityLabel={`${PINNING_TEXTS.PIN_PROJECT}: ${item.propertyName}`}
        backgroundColor={ROLES.light.tint}
        containerStyle={styles.add}
        onPress={() => onAddPress(item)}
        testID={testId}
        title={PINNING_TEXTS.PIN_PROJECT}
        titleColor={ROLES.light.accent}
      />
    )}
    {onPressExternalLink && (
      <PressArea
        accessibilityLabel={`See ${item.propertyName}`}
        hitSlop={12}
        onPress={onPressExternalLink}
        role="link"
        testID={testId}
      >
        <ExternalLink color={ROLES.light.accent} size={20} />
      </PressArea>
    )}
  </View>
);

/**
 * The minimum height fits a picture of 70: 70 + 2 × 9 padding + 2 × 1 border = 90.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 90,
    padding: 9,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
    backgroundColor: ROLES.light.card,
  },
  picture: { borderRadius: 6, backgroundColor: ROLES.light.inset },
  texts: { flex: 1, rowGap: 2 },
  name: { fontSize: 14, lineHeight: 18 },
  add: { height: 36, paddingHorizontal: 16, borderRadius: 8 },
});
