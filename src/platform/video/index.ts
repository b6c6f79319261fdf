/** One library serves the phone and the browser. */
export { useVideoPlayer, VideoView } from 'expo-video';
