/*
 * Supplies the two heads that a stack of step cards needs: one for a card filled before, and one
 * for the card of the current step. Both only draw what they are given and report presses; which
 * card is open and which step is current is decided by the parent.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Pencil from 'lucide-react-native/icons/pencil';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

const { accent, inset, quiet, danger } = ROLES.light;

export interface CardHeaderData {
  title: string;
  /** What a filled card says, in short. */
  summary?: string;
}

/**
 * When isOpen is true the title grows into a heading and the summary goes; closed, the summary
 * shows if it isn't empty.
 */
interface StepCardHeaderProps {
  data: CardHeaderData;
  isOpen: boolean;
  isValid: boolean;
  /**
   * Blocks the press in both states, so an open card can't be closed from its head either.
   */
  disabled?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  testID: string;
}

/** The head of a card that was filled before: pressed, it opens the card, or closes it again. */
export const StepCardHeader = ({
  data: { title, summary },
  isOpen,
  isValid,
  disabled,
  iconStyle,
  onPress,
  testID,
}: StepCardHeaderProps) => {
  // An open card shows a cross whatever its data. Closed, a pencil invites to edit valid data, and
  // a warning triangle marks data that isn't valid.
  const renderIcon = () => {
    if (isOpen) return <X color={quiet} size={20} />;
    return isValid ? <Pencil color={accent} size={16} /> : <TriangleAlert color={danger} size={18} />;
  };
  return (
    <PressArea
      accessibilityState={{ expanded: isOpen }}
      activeOpacity={0.6}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
      testID={testID}
    >
      <View style={styles.texts}>
        <RoleText kind={isOpen ? 'heading' : 'note'} numberOfLines={1} tone={isOpen ? 'text' : 'quiet'}>
          {title}
        </RoleText>
        {!isOpen && Boolean(summary) && <RoleText numberOfLines={1}>{summary}</RoleText>}
      </View>
      <View style={iconStyle}>{renderIcon()}</View>
    </PressArea>
  );
};

interface StepsHeaderProps {
  /**
   * The titles are also the keys of the progress marks, so no two may be the same.
   */
  titles: readonly string[];
  /**
   * Counted from 0: step 1 of three titles reads "2 of 3" and colours the first two marks.
   */
  step: number;
  /** Leads to the step before. */
  onBack?: () => void;
}

/** How far the steps have come, over the card of the current one. */
export const StepsHeader = ({ titles, step, onBack }: StepsHeaderProps) => (
  <View style={styles.steps}>
    <View style={styles.heading}>
      {onBack && (
        <PressArea accessibilityLabel="Previous step" hitSlop={12} onPress={onBack} testID="step_back">
          <ArrowLeft color={quiet} size={20} />
        </PressArea>
      )}
      <RoleText kind="heading" numberOfLines={1} style={styles.texts}>
        {titles[step]}
      </RoleText>
      <RoleText kind="note" tone="quiet">
        {`${step + 1} of ${titles.length}`}
      </RoleText>
    </View>
    <View style={styles.marks}>
      {titles.map((title, index) => (
        <View key={title} style={[styles.mark, { backgroundColor: index <= step ? accent : inset }]} />
      ))}
    </View>
  </View>
);

/**
 * The row's height of 52 is repeated as ROW in StepCardStack, which spaces the cards by it; the
 * two must change together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 52, paddingHorizontal: 20 },
  texts: { flex: 1 },
  steps: { gap: 10, paddingHorizontal: 20, paddingBottom: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  marks: { flexDirection: 'row', gap: 6 },
  mark: { flex: 1, height: 4, borderRadius: 2 },
});
