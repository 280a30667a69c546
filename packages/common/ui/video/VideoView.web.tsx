/*
 * Plays a video with the browser's own `video` element and reports its events through the same
 * props as the `WebView` variant. No page or messages are needed, as the element can be listened
 * to directly.
 */
import { StyleSheet, View } from 'react-native';
import type { VideoChange, VideoViewProps } from './videoViewProps';

/** A browser plays videos itself. */
export const VideoView = ({ url, onChange, onFailed, style }: VideoViewProps) => {
  // The state is fixed at render; the time is read from the element when the event comes.
  const tell =
    (state: VideoChange['state']) =>
    ({ currentTarget }: { currentTarget: HTMLVideoElement }): void =>
      onChange?.({ state, currentTime: currentTarget.currentTime });
  return (
    <View style={[styles.video, style]}>
      <video
        autoPlay
        controls
        onEnded={tell('ended')}
        onError={onFailed}
        onPause={tell('paused')}
        onPlaying={tell('playing')}
        playsInline
        src={url}
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ video: { flex: 1, backgroundColor: '#000' } });
