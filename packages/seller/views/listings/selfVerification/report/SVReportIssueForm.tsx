/*
 * Shows the form in which a seller reports a problem with the photo verification of a listing. The
 * questions and the uploaded pictures come from the store, while the answers, the text and the two
 * waiting states live in the component. Picked pictures go to onErrorImagesPicked, and come back
 * through the store once their upload has succeeded. The report itself names them only by md5, so
 * it can't be sent while a batch is still on its way.
 */
import ImagePlus from 'lucide-react-native/icons/image-plus';
import X from 'lucide-react-native/icons/x';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ScrollView } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModalIfVisible } from '../../../shared/modalBox';
import { takePhotos } from '../../../shared/photos/askForPhotos';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PanelButtons } from '../PanelButtons';
import { RadioRow } from '../RadioRow';
import { SVSelector } from '../selfVerification';
import {
  removeErrorImage,
  submitSVFeedback,
  updateErrorQuestions,
  type SVErrorImage,
  type SVErrorQuestion,
} from '../selfVerificationActions';
import { SVPanel } from '../SVPanel';
import { onErrorImagesPicked } from './onErrorImagesPicked';

interface SVReportIssueFormProps {
  /** Of the listing. */
  id: string;
  /**
   * Goes unchanged into the body of the report, next to the listing's id.
   */
  service: string;
  /**
   * Called once the back end has accepted the report. The modal then puts the thanks in place of
   * this form.
   */
  onSuccess: () => void;
}

/** The option chosen for each question, by their ids. */
type Answers = Readonly<Record<string, string>>;

/**
 * Counts the pictures that are in the store. One that failed to upload never gets there and takes
 * no place.
 */
const MOST_PICTURES = 5;
const TITLE = 'What went wrong?';
const TEXT_LABEL = 'Tell us more';
const ADD_PICTURES = 'Add pictures';
const SUBMIT = 'Submit';

/**
 * Holds no choice of its own: the form passes the chosen option down and learns of a press through
 * onChoose. Before the first press chosen is undefined, so no row is marked.
 */
const Question = ({
  question: { id, title, options },
  chosen,
  onChoose,
}: {
  question: SVErrorQuestion;
  chosen: string | undefined;
  onChoose: (option: string) => void;
}) => (
  <View>
    <RoleText style={styles.question}>{title}</RoleText>
    <View accessibilityLabel={title} accessibilityRole="radiogroup">
      {options.map((option) => (
        <RadioRow
          key={`${id}_${option.id}`}
          isChosen={option.id === chosen}
          onPress={() => onChoose(option.id)}
          title={option.title}
        />
      ))}
    </View>
  </View>
);

const Thumbnail = ({ image, onRemove }: { image: SVErrorImage; onRemove: () => void }) => (
  <View testID={`svReportPicture_${image.index}`}>
    <Picture
      source={{ uri: image.imageURL.startsWith('/') ? `file://${image.imageURL}` : image.imageURL }}
      style={styles.picture}
    />
    <PressArea
      accessibilityLabel="Remove this picture"
      hitSlop={12}
      onPress={onRemove}
      style={styles.cross}
      testID={`svRemovePicture_${image.index}`}
    >
      <X color={COLORS.white} size={12} />
    </PressArea>
  </View>
);

/** Asks what went wrong. Pictures go up at once, the answers at the end. */
export const SVReportIssueForm = ({ id, service, onSuccess }: SVReportIssueFormProps) => {
  const dispatch = useSellerDispatch();
  const questions = useSellerSelector(SVSelector.getErrorQuestions);
  const images = useSellerSelector(SVSelector.getReportErrorImages);
  const token = useSellerSelector(SVSelector.getImageToken);
  // A second choice for the same question replaces the first, so each question gives at most one
  // answer.
  const [answers, setAnswers] = useState<Answers>({});
  const [text, setText] = useState('');
  // The size of the batch that is being uploaded. It doesn't count down: it falls to 0 when the
  // last picture has either arrived or failed, and one spinner stands for them all.
  const [coming, setComing] = useState(0);
  // Set on submit and cleared only by a failure. After a success the form is taken away, so
  // nothing has to reset it.
  const [isSending, setSending] = useState(false);
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    dispatch(updateErrorQuestions());
  }, [dispatch]);

  // With two pictures in the store there is room for three more. Removing one makes room again.
  const room = MOST_PICTURES - images.length;
  // Pictures alone don't make a report, and neither does a text of mere spaces: there has to be a
  // chosen option or some real text.
  const hasContent = Object.keys(answers).length > 0 || text.trim() !== '';

  const addPictures = async (): Promise<void> => {
    const photos = await takePhotos('gallery', room);
    setComing(photos.length);
    // Goes on from the highest index, not from the number of pictures, since failures and removals
    // leave gaps. With 0 and 2 in the store the next is 3, where the count would give 2 a second
    // time, and the index is the key of a thumbnail. The -1 makes an empty list begin at 0.
    const firstIndex = Math.max(-1, ...images.map(({ index }) => index)) + 1;
    // A picture that can't be read or uploaded doesn't reject this promise, so one failure doesn't
    // keep the count below from going back to 0.
    await onErrorImagesPicked(photos, { id, token, firstIndex }, dispatch);
    setComing(0);
  };

  const submit = (): void => {
    setSending(true);
    // The answers turn from a record into a list of pairs: { q1: 'o2' } is sent as [{ question_id:
    // 'q1', option_id: 'o2' }].
    dispatch(
      submitSVFeedback({
        body: {
          listing_id: id,
          service,
          answers: Object.entries(answers).map(([question_id, option_id]) => ({ question_id, option_id })),
          text: text.trim(),
          images: images.map(({ md5 }) => md5),
        },
        onSuccess,
        // Gives the button back for another try. The answers and the text are still in the state.
        onFailure: () => setSending(false),
      }),
    );
  };

  // The button for adding disappears at five pictures and returns when one is removed. The row of
  // pictures is there as soon as one is stored or on its way.
  return (
    <SVPanel
      footer={
        <PanelButtons
          main={{
            title: SUBMIT,
            disabled: !hasContent || coming > 0,
            isBusy: isSending,
            onPress: submit,
            testID: 'svSubmitReport',
          }}
          other={{ title: SELLER_CONSTANTS.CANCEL, onPress: hideModalIfVisible, testID: 'svCancelReport' }}
        />
      }
      scroller={scroller}
      testID="svReportForm"
    >
      <RoleText kind="heading" style={styles.title}>
        {TITLE}
      </RoleText>
      {questions.map((question) => (
        <Question
          key={question.id}
          chosen={answers[question.id]}
          onChoose={(option) => setAnswers({ ...answers, [question.id]: option })}
          question={question}
        />
      ))}
      <TextBox height={100} label={TEXT_LABEL} onChangeText={setText} testID="svReportText" value={text} />
      {room > 0 && (
        <PressArea
          disabled={coming > 0}
          onPress={() => void addPictures()}
          style={styles.add}
          testID="svAddPictures"
        >
          <ImagePlus color={ROLES.light.accent} size={20} />
          <RoleText tone="accent">{ADD_PICTURES}</RoleText>
        </PressArea>
      )}
      {images.length + coming > 0 && (
        // On a small phone they would come out of sight.
        <View onLayout={() => scroller.current?.scrollToEnd()} style={styles.pictures}>
          {images.map((image) => (
            <Thumbnail
              key={image.index}
              image={image}
              onRemove={() => void dispatch(removeErrorImage(image))}
            />
          ))}
          {coming > 0 && (
            <View accessibilityLabel="Pictures are on their way" accessible style={styles.picture}>
              <ActivityIndicator color={ROLES.light.accent} style={styles.ring} />
            </View>
          )}
        </View>
      )}
    </SVPanel>
  );
};

/**
 * The cross hangs 6 points over the corner of its picture, and the row's top padding of 6 keeps
 * the first line of crosses inside it. With a hit slop of 12 on each side, the 18 points of the
 * cross can be pressed over 42.
 */
const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  question: { fontFamily: FONTS.appFontMedium },
  add: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingTop: 6 },
  picture: { width: 51, height: 54, borderRadius: 6, backgroundColor: ROLES.light.inset },
  ring: { flex: 1 },
  cross: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: ROLES.light.text,
  },
});
