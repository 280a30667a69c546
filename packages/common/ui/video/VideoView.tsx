/*
 * Plays a video in a `WebView` by loading a small page built around the address. The page posts
 * the player's events as JSON; `hear` turns them into the caller's states with the current time,
 * or into a failure.
 */
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { fieldsOf, numberOf } from '../../shared/utilities/answerFields';
import type { VideoChange, VideoViewProps } from './videoViewProps';

/**
 * From the page's media events to the states the caller knows. `error` has no entry, so it changes
 * no state.
 */
const STATES: Readonly<Record<string, VideoChange['state']>> = {
  playing: 'playing',
  pause: 'paused',
  ended: 'ended',
};

/** Within a script a text may hold anything but the script’s end. */
const quoted = (text: string): string => JSON.stringify(text).replaceAll('<', '\\u003c');

/**
 * The script sets `src` last, after the listeners are in place, so that no event of the loading
 * video is missed.
 */
const pageWith = (url: string): string => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>
  html, body { height: 100%; margin: 0; background: #000 }
  video { width: 100%; height: 100% }
</style>
<video autoplay controls playsinline></video>
<script>
  const video = document.querySelector('video');
  for (const event of ['playing', 'pause', 'ended', 'error'])
    video.addEventListener(event, () =>
      ReactNativeWebView.postMessage(JSON.stringify({ event, time: video.currentTime })));
  video.src = ${quoted(url)};
</script>`;

/** Plays a video by itself, with the buttons that the phone gives every video. */
export const VideoView = ({ url, onChange, onFailed, style }: VideoViewProps) => {
  // A message such as `{"event":"pause","time":12.5}` becomes the state `paused` at 12.5. A video
  // that fails arrives here as `error`, whereas the `onError` below is about the page itself.
  const hear = (message: string): void => {
    const { event, time } = fieldsOf(JSON.parse(message));
    if (event === 'error') onFailed?.();
    const state = STATES[String(event)];
    if (state) onChange?.({ state, currentTime: numberOf(time) });
  };
  return (
    <View style={[styles.video, style]}>
      <WebView
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        onError={onFailed}
        onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
        // The page is all there is: it leads nowhere.
        onShouldStartLoadWithRequest={({ url: address }) => address.startsWith('about:')}
        originWhitelist={['*']}
        scrollEnabled={false}
        source={{ html: pageWith(url) }}
        style={styles.page}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  video: { flex: 1, backgroundColor: '#000' },
  page: { flex: 1, backgroundColor: '#000' },
});
