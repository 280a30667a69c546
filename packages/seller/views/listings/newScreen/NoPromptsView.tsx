/*
 * Fills PromptsFrame with the words for having no prompts left, and hands it a bordered badge as
 * its child when a score is given.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { PromptsFrame } from './PromptsFrame';

/**
 * A score of 0 still gets its badge, since only undefined leaves it out.
 */
interface NoPromptsViewProps {
  /** Of all listings together, where somebody has told it. */
  score?: number;
  /**
   * Colours the badge's border and its digits alike. Without a score it has no effect, and neither
   * has bgColor.
   */
  color?: string;
  bgColor?: string;
}

/** No listing has a low quality score any more. */
export const NoPromptsView = ({
  score,
  color = ROLES.light.success,
  bgColor = ROLES.light.card,
}: NoPromptsViewProps) => (
  <PromptsFrame
    description={SELLER_CONSTANTS.NO_PROMPTS_REMAINING_DESCRIPTION}
    testID="noPrompts"
    title={SELLER_CONSTANTS.NO_PROMPTS_REMAINING}
  >
    {score !== undefined && (
      <View style={[styles.badge, { borderColor: color, backgroundColor: bgColor }]}>
        <RoleText kind="title" style={[styles.score, { color }]}>
          {score}
        </RoleText>
      </View>
    )}
  </PromptsFrame>
);

const styles = StyleSheet.create({
  badge: { width: 60, alignItems: 'center', paddingVertical: 6, borderWidth: 1, borderRadius: 8 },
  score: { fontSize: 24, lineHeight: 30 },
});
