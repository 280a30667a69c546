/*
 * Asks a payer who is about to leave whether to stay, and offers a list of reasons. The two
 * buttons call goBack or onClose straight away and send nothing. Picking a reason brings up a
 * third button, which sends the choice and then leaves. The choice lives only in this component,
 * so it is gone once the sheet unmounts.
 */
import { useState } from 'react';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FeedbackOptionsList } from '@tavreno/common/ui/choices/FeedbackOptionsList';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { getTheme } from '@tavreno/common/ui/theme/THEMES';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { getExitFeedbackOptions } from '../support/exitFeedback';
import { submitRPExitFeedback } from '../support/supportActions';
import { exitStrings } from './exitStrings';

/**
 * Only onClose is required. Without goBack, leaving calls onClose as well, so a caller who must
 * tell the two apart has to pass both.
 */
interface RentPayExitFeedbackProps {
  /** Stays. */
  onClose: () => void;
  /** Leaves. */
  goBack?: () => void;
  title?: string;
  text?: string;
  /** Where it was asked, for who reads the answers. */
  source?: string;
  /**
   * Spread last into what is sent, so a field here named type, optionIds or source replaces the
   * one set by this component.
   */
  sourceLabel?: Readonly<Record<string, unknown>>;
  /**
   * Hides the reasons and their button. The question with its two answers stays.
   */
  disableFeedback?: boolean;
  hideSubtitle?: boolean;
  dark?: boolean;
}

/** Asks once more before a payer leaves, and why. The reason is theirs to give. */
export const RentPayExitFeedback = ({
  onClose,
  goBack = onClose,
  title = exitStrings.title,
  text = exitStrings.text,
  source,
  sourceLabel,
  disableFeedback = false,
  hideSubtitle = false,
  dark = false,
}: RentPayExitFeedbackProps) => {
  const dispatch = useDispatch();
  // Read once at mount, so the list doesn't change under the payer's finger. Missing options count
  // as an empty list, which hides the whole form. The ids are turned into numbers and the texts go
  // through textOf, as the fields come from an answer whose shape isn't relied upon.
  const [reasons] = useState(() =>
    (getExitFeedbackOptions() ?? []).map(fieldsOf).map(({ id, option_text }) => ({
      id: Number(id),
      title: textOf(option_text),
    })),
  );
  // A list even though one reason can be picked at a time, because the options list reports ids
  // that way and the action takes them so.
  const [chosen, setChosen] = useState<readonly (number | string)[]>([]);
  const { heading, subHeading, buttonBackground, buttonBorder, buttonText } = getTheme(dark);

  // Dispatches before leaving, since goBack may take this component off the screen. It doesn't
  // wait for an answer, so a slow or failed request doesn't hold the payer back.
  const send = (): void => {
    dispatch(submitRPExitFeedback({ type: 2, optionIds: chosen, source, ...sourceLabel }));
    goBack();
  };
  // Both answers share this look and differ only in background. The parameter text hides the prop
  // of the same name here.
  const renderChoice = (text: string, onPress: () => void, testID: string, backgroundColor: string) => (
    <PressArea
      onPress={onPress}
      style={[styles.choice, { backgroundColor, borderColor: buttonBorder.tertiary }]}
      testID={testID}
    >
      <BaseText look={[TEXT_STYLES.body, { color: buttonText.primary }]}>{text}</BaseText>
    </PressArea>
  );

  return (
    <View style={styles.sheet} testID="exitFeedback">
      <CircleAlert color={VELTO_COLORS.red9} size={36} style={styles.icon} />
      <BaseText accessibilityRole="header" look={[styles.title, { color: heading.primary }]}>
        {title}
      </BaseText>
      {!hideSubtitle && <BaseText look={[styles.text, { color: subHeading.primary }]}>{text}</BaseText>}
      <View style={styles.choices}>
        {renderChoice(exitStrings.exit, goBack, 'exitFeedbackExit', buttonBackground.tertiary2)}
        {renderChoice(exitStrings.stay, onClose, 'exitFeedbackStay', buttonBackground.tertiary1)}
      </View>
      {!disableFeedback && reasons.length > 0 && (
        <View style={styles.form}>
          <BaseText look={[styles.why, { color: subHeading.primary }]}>{exitStrings.why}</BaseText>
          <FeedbackOptionsList
            dark={dark}
            data={reasons}
            isSingleSelect
            onChange={({ ids }) => setChosen(ids)}
            showCheckbox
          />
          {chosen.length > 0 && (
            <PrimaryButton onPress={send} style={styles.submit} title={exitStrings.sendAndExit} />
          )}
        </View>
      )}
    </View>
  );
};

/**
 * Both choices have flex 1 and so share the row equally, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: 24 },
  icon: { alignSelf: 'center', marginBottom: 16 },
  title: { ...TEXT_STYLES.title, textAlign: 'center', marginHorizontal: 24 },
  text: { ...TEXT_STYLES.body, textAlign: 'center', marginTop: 6, marginHorizontal: 24 },
  choices: { flexDirection: 'row', gap: 16, marginTop: 24, marginHorizontal: 24 },
  choice: {
    flex: 1,
    height: 47,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
  form: { marginTop: 28, marginLeft: 4 },
  why: { ...TEXT_STYLES.body, marginLeft: 20, marginBottom: 16 },
  submit: { marginHorizontal: 20 },
});
