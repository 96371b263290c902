import type * as Phone from './videoDuration';

export const readVideoDuration: typeof Phone.readVideoDuration = (url) =>
  new Promise((resolve, reject) => {
    const video = document.createElement('video');
    video.preload = 'metadata';
    video.onloadedmetadata = () => resolve(video.duration);
    video.onerror = () => reject(new Error('The video cannot be opened'));
    video.src = url;
  });
