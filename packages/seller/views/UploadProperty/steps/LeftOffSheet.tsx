/*
 * Asks an owner with an unfinished form whether to continue or start anew, and shows which steps
 * are done. The sheet is a route of its own, and its data and callbacks come in through the
 * route’s params. Both buttons close it with the reason 'button' and pass along what is to follow;
 * closing it in another way leads to onLeave instead. Whichever way it closes, the route is left
 * too.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { forgetUploadForm } from '../state/uploadPropertyActions';
import { STEP_TITLES } from '../state/uploadPropertySelectors';
import { UPLOAD_PROPERTY_SEQUENCE } from '../state/UPLOAD_PROPERTY_SCREENS';
import type { StepsRoutes } from './stepsRoutes';

interface LeftOffSheetProps {
  route: { params: StepsRoutes['SELF_OWNER_LAST_LEFT_OFF'] };
}

/** Somebody comes back who didn’t get to the end last time. */
export const LeftOffSheet = ({ route: { params } }: LeftOffSheetProps) => {
  // The steps’ state comes from the params and not from the store, so the ticks still show what
  // was passed in when starting anew clears the form.
  const { errorState, onContinue, onCancel, onLeave } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const sheet = useSheet({
    isOpen: true,
    // The route is left first, for every way of closing, or it would stay on the stack behind a
    // closed sheet. The buttons are then passed over because each brings its own callback, and
    // onLeave as well would make two answers to one choice.
    onClosed: (closer) => {
      leaveScreen(navigation);
      if (closer !== 'button') onLeave?.();
    },
  });
  const startAnew = (): void =>
    sheet.close('button', () => {
      // The form is forgotten before onCancel is called, so the caller’s next move comes after the
      // request to clear it. Continue skips this and keeps the answers.
      dispatch(forgetUploadForm());
      onCancel();
    });
  return (
    <Sheet dim={0.7} sheet={sheet}>
      <View style={styles.content} testID="leftOff">
        <RoleText kind="title">Go on with your property?</RoleText>
        <RoleText tone="quiet">We have kept all that you told us last time.</RoleText>
        <View style={styles.steps}>
          {UPLOAD_PROPERTY_SEQUENCE.map((screen, index) => {
            // Each step goes by its own flag, whatever its neighbours say: with only the second
            // one validated, the marks read 1, a tick, 3.
            const isDone = errorState[screen].validated;
            return (
              <View key={screen} style={styles.step}>
                <View style={[styles.mark, isDone && styles.done]}>
                  {isDone ? (
                    <Check color={ROLES.light.card} size={14} />
                  ) : (
                    <RoleText kind="note" tone="quiet">
                      {index + 1}
                    </RoleText>
                  )}
                </View>
                <RoleText tone={isDone ? 'text' : 'quiet'}>{STEP_TITLES[screen]}</RoleText>
              </View>
            );
          })}
        </View>
        <PrimaryButton
          onPress={() => sheet.close('button', onContinue)}
          testID="leftOffContinue"
          title="Continue"
        />
        <PressArea onPress={startAnew} style={styles.anew} testID="leftOffCancel">
          <RoleText kind="button" tone="accent">
            Start anew
          </RoleText>
        </PressArea>
      </View>
    </Sheet>
  );
};

/**
 * mark is a circle because its radius of 12 is half of its 24 by 24 size; keep the two in step.
 * done only changes the colour behind the tick.
 */
const styles = StyleSheet.create({
  content: { rowGap: 8, paddingHorizontal: 20, paddingBottom: 16 },
  steps: { rowGap: 12, marginVertical: 12 },
  step: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ROLES.light.inset,
  },
  done: { backgroundColor: ROLES.light.success },
  anew: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
