import fallback from '#/assets/images/fallback.webp';
import loadingImage from '#/assets/images/LoadingImage.jpg';
import loadingVideo from '#/assets/videos/LoadingVideo.mp4';

/** Shown in place of a remote picture that fails to load. */
export const FallbackImage = fallback;
export const LoadingImage = loadingImage;
export const LoadingVideo = loadingVideo;
