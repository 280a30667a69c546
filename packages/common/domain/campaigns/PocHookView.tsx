/*
 * Chooses by type how a campaign's hooks are drawn: one banner, an overlapping pair or a carousel.
 * The single and dual forms cut the list to what they can hold before they hand it to
 * useShownHooks, which takes out hooks whose picture was lost. A form with no hook left draws
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import { HOOK_TYPES } from '../../shared/constants/campaigns';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { scale } from '../../ui/theme/scaling';
import { HookBanner } from './HookBanner';
import type { HookCarouselProps } from './HookCarousel';
import { HookCarousel } from './HookCarousel';
import type { Hook } from './PocCardHookActions';
import { useShownHooks } from './useShownHooks';

const SingleHook = ({ data, containerStyle = {}, imgStyle, ...press }: HookCarouselProps) => {
  const { marginHorizontal: margin = 24, ...container } = containerStyle;
  // Cut before lost pictures are taken out: if the first one is lost, the second hook doesn't take
  // its place.
  const { shown, lose } = useShownHooks(data.slice(0, 1));
  const [hook] = shown;
  if (!hook) return null;
  return (
    <View style={[container, { paddingHorizontal: margin }]}>
      <HookBanner {...press} hook={hook} onLost={() => lose(hook)} imgStyle={[styles.single, imgStyle]} />
    </View>
  );
};

/** Two posters with wide clear edges, which lie over each other and over what follows. */
const DualHook = ({ data, onPress, openLink }: HookCarouselProps) => {
  // At most the first two, and a third doesn't fill a gap. If the first is lost, the other moves
  // to index 0 and so loses the negative margin that pulls it over its neighbour. containerStyle
  // and imgStyle have no effect in this form.
  const { shown, lose } = useShownHooks(data.slice(0, 2));
  if (!shown.length) return null;
  return (
    <View style={styles.pair}>
      {shown.map((hook, index) => (
        <HookBanner
          key={hook.id ?? index}
          hook={hook}
          onPress={onPress}
          openLink={openLink}
          onLost={() => lose(hook)}
          style={index > 0 && styles.right}
          imgStyle={styles.half}
        />
      ))}
    </View>
  );
};

interface PocHookViewProps extends Omit<HookCarouselProps, 'data'> {
  /** One of `HOOK_TYPES`; for any other nothing is drawn. */
  type?: string;
  data?: readonly Hook[] | null;
}

/** A campaign's hooks, in the form that the campaign asks for. */
export const PocHookView = ({ type, data, ...rest }: PocHookViewProps) => {
  // Null and undefined both become an empty list, so the forms may slice it without a check.
  const props = { ...rest, data: data ?? EMPTY_STATE.ARRAY };
  switch (type) {
    case HOOK_TYPES.SINGLE:
      return <SingleHook {...props} />;
    case HOOK_TYPES.DUAL:
      return <DualHook {...props} />;
    case HOOK_TYPES.CAROUSEL:
      return <HookCarousel {...props} />;
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  single: { width: '100%', aspectRatio: 483 / 190 },
  pair: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: scale(5),
    marginBottom: -20,
  },
  half: { height: scale(223), aspectRatio: 575 / 674 },
  right: { marginLeft: -scale(30) },
});
