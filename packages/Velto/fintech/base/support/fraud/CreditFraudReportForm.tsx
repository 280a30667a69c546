/*
 * Shows the questions of the card report, checks the answers and dispatches them, then swaps the
 * form for a success view with the ticket. What is typed stays in local state, while sending and
 * success are read from the store, so the view follows the reducer and not the press. The
 * questions and their rules come from FRAUD_FIELDS; the free details are kept and checked apart
 * from them. The owner decides through the callbacks what leaving and a new size mean.
 */
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useDispatch } from 'react-redux';
import { isIos } from '@tavreno/common/platform/platform';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { moderateScale, scale } from '@tavreno/common/ui/theme/scaling';
import { networkStatus } from '../../payrent/shared/networkStatus';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { SUPPORT_IMAGES } from '../SUPPORT_IMAGES';
import { FRAUD_FIELDS, isAnswerRight } from './fraudFields';
import { FraudReportActions, type FraudReport } from './FraudReportActions';
import { FraudReportSelectors } from './FraudReportSelectors';
import { fraudReportStrings } from './fraudReportStrings';

interface CreditFraudReportFormProps {
  /** What the button of the form says. */
  label?: string;
  /** The person has finished here, with a report or without. */
  onDone: () => void;
  /**
   * Gets the width of an empty view inside the content. That view exists only while the form is
   * shown, so no call comes from the success view.
   */
  onContentSizeChange: (width: number) => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * The cross calls the same onDone as the button of the success view. Closing a half-filled form
 * therefore takes the same way out, and nothing is sent.
 */
const Header = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.header}>
    <View style={styles.dragBar} />
    <RoleText kind="heading">{fraudReportStrings.title}</RoleText>
    <PressArea
      accessibilityLabel={fraudReportStrings.close}
      hitSlop={12}
      onPress={onClose}
      style={styles.close}
      testID="fraudReportClose"
    >
      <X color={COLORS.grey4} size={20} />
    </PressArea>
  </View>
);

/**
 * Stands below the questions as well as below the success view.
 */
const Privacy = () => (
  <RoleText kind="note" style={styles.privacy} tone="quiet">
    {fraudReportStrings.privacy}
  </RoleText>
);

/**
 * The polite live region lets a screen reader on Android announce the new view without cutting off
 * what it is saying.
 */
const Submitted = ({ onDone }: { onDone: () => void }) => {
  // The ticket is null until a report succeeds. The reducer stores it together with the success
  // status, so the empty text only satisfies the type in the usual course.
  const ticket = useSuiteSelector(FraudReportSelectors.getCreditFraudTicket) ?? '';
  return (
    <View accessibilityLiveRegion="polite" style={styles.submitted}>
      <KitImage resizeMode="contain" source={SUPPORT_IMAGES.reported} style={styles.picture} />
      <RoleText kind="heading" style={styles.centred}>
        {fraudReportStrings.submitted}
      </RoleText>
      <RoleText style={styles.centred}>{fraudReportStrings.ticket(ticket)}</RoleText>
      <ActionButton
        backgroundColor={COLORS.purple}
        containerStyle={styles.done}
        onPress={onDone}
        testID="fraudReportDone"
        title={fraudReportStrings.done}
      />
    </View>
  );
};

/** The report of somebody whose card was used against their will. */
export const CreditFraudReportForm = ({
  label = fraudReportStrings.submit,
  onDone,
  onContentSizeChange,
  onLayout,
}: CreditFraudReportFormProps) => {
  const dispatch = useDispatch();
  // The inputs by question name. Their errors are set by a call to the control and not by a prop,
  // so submit needs a way to reach each one.
  const fields = useRef(new Map<string, FieldControl>());
  const isSending = useSuiteSelector(FraudReportSelectors.getCreditReportLoading);
  const isSubmitted = useSuiteSelector(FraudReportSelectors.getCreditReportStatus) === networkStatus.success;
  // Starts without keys; a question gets its key with the first change of its text. An untouched
  // one is undefined here.
  const [report, setReport] = useState<FraudReport>({});
  const [details, setDetails] = useState('');
  // Turns true with the first press of submit and stays so. Before that, an empty details box is
  // not marked as an error.
  const [isChecked, setChecked] = useState(false);

  // Makes a missing answer and one of spaces alone the same empty text, so both count as required
  // and not as wrong.
  const answerOf = (name: string): string => (report[name] ?? '').trim();
  const hasDetails = details.trim() !== '';
  // Worked out on each render from the trimmed answers. ' 1111 ' passes as the card's last digits
  // and '111' does not; one wrong answer or blank details is enough to hold the report back.
  const isComplete = hasDetails && FRAUD_FIELDS.every((field) => isAnswerRight(field, answerOf(field.name)));

  // Goes through every question before deciding, so that all errors show at once and not one per
  // press. An empty answer gets the general text, a wrong one the text of its question. The
  // details box needs no call here, because its error follows from isChecked and hasDetails.
  const submit = (): void => {
    setChecked(true);
    for (const field of FRAUD_FIELDS) {
      const answer = answerOf(field.name);
      if (!answer) fields.current.get(field.name)?.showError(otherServicesStrings.required);
      else if (!isAnswerRight(field, answer)) fields.current.get(field.name)?.showError(field.errorText);
    }
    // The answers are sent as they were typed and only the details are trimmed. The details come
    // last in the object, so a question named 'details' would be overwritten.
    if (isComplete) dispatch(FraudReportActions.submitCreditReport({ ...report, details: details.trim() }));
  };

  // The height of the outer view hangs on isSubmitted, so the change to the success view causes a
  // new layout, which onLayout passes on. An incomplete form only turns the button grey; it is
  // disabled just while sending, because the press is what brings up the errors.
  return (
    <View onLayout={onLayout} style={isSubmitted ? styles.small : styles.large} testID="fraudReport">
      <Screen
        contentStyle={styles.content}
        footer={
          !isSubmitted && (
            <View style={styles.band}>
              <ActionButton
                backgroundColor={isComplete && !isSending ? COLORS.purple : COLORS.grey10}
                containerStyle={styles.submit}
                debounceTime={500}
                disabled={isSending}
                isFetching={isSending}
                onPress={submit}
                testID="fraudReportSubmit"
                title={label}
                titleStyle={styles.label}
              />
            </View>
          )
        }
        header={<Header onClose={onDone} />}
      >
        {isSubmitted ? (
          <Submitted onDone={onDone} />
        ) : (
          <>
            <View
              onLayout={({ nativeEvent }) => onContentSizeChange(nativeEvent.layout.width)}
              style={styles.fullWidth}
            />
            <RoleText style={styles.hint} tone="quiet">
              {fraudReportStrings.intro}
            </RoleText>
            {FRAUD_FIELDS.map(({ name, isRight: _isRight, ...field }) => (
              <FormInput
                key={name}
                ref={(control) => {
                  // React calls this with null when the input goes away, and again after each
                  // render because the function is new. Null is skipped, and setting the same name
                  // again merely replaces the entry.
                  if (control) fields.current.set(name, control);
                }}
                {...field}
                inputStyle={styles.input}
                onChangeText={(text) => setReport((answers) => ({ ...answers, [name]: text }))}
                resourceId={`fraudReport_${name}`}
                value={report[name]}
              />
            ))}
            <TextBox
              error={isChecked && !hasDetails ? otherServicesStrings.required : undefined}
              height={135}
              label={fraudReportStrings.detailsHint}
              onChangeText={setDetails}
              testID="fraudReport_details"
              value={details}
            />
          </>
        )}
        <Privacy />
      </Screen>
    </View>
  );
};

/**
 * Shared by the padding of the content and the negative margin of the measuring view, which must
 * cancel out. In a container 360 wide the padding leaves 312, and 24 given back on each side
 * measures 360 again.
 */
const SIDE = 24;

/**
 * The height in large is the one the container stores when the content is laid out, and the 450 in
 * small is the one it stores on success. Change them together. The maxHeight keeps both within the
 * parent.
 */
const styles = StyleSheet.create({
  large: { height: WINDOW_HEIGHT + scale(100), maxHeight: '100%' },
  small: { height: isIos() ? 330 : 450, maxHeight: '100%' },
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    height: moderateScale(72),
    backgroundColor: COLORS.paleGrey,
  },
  dragBar: {
    position: 'absolute',
    top: scale(8),
    width: scale(22),
    height: scale(5),
    borderRadius: 4,
    backgroundColor: COLORS.grey10,
  },
  close: { position: 'absolute', right: 16 },
  content: { rowGap: 20, paddingHorizontal: SIDE, paddingBottom: isIos() ? 15 : 10 },
  // Else the content would grow narrower with every report.
  fullWidth: { marginHorizontal: -SIDE },
  hint: { fontStyle: 'italic' },
  input: { ...FONTS.getFontStyle('500'), fontSize: 18 },
  band: { marginBottom: 13, paddingHorizontal: 24, backgroundColor: '#ffffff4d' },
  submit: { height: 49, borderRadius: 10 },
  label: { ...FONTS.getFontStyle('500'), fontSize: 14, lineHeight: 17, color: COLORS.white },
  submitted: { flex: 1, alignItems: 'center', rowGap: 8, paddingTop: 20 },
  picture: { width: 1.46875 * scale(48), height: scale(48) },
  centred: { textAlign: 'center' },
  done: { height: 44, marginTop: 8, paddingHorizontal: 32, borderRadius: 10 },
  privacy: { textAlign: 'center' },
});
