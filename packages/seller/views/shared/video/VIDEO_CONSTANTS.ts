/** What stands around the video that teaches sellers how to post. */
export const VIDEO_CONSTANTS = {
  KNOW_HOW_TO_UPLOAD_LISTING: 'Know how to post a property',
  WATCH_THIS_VIDEO: 'Watch this short video',
  PLAY_VIDEO: 'Play the video',
  CLOSE_VIDEO: 'Close the video',
  VIDEO_MISSING: 'This video can’t be played right now',
} as const;
