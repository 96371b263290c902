/*
 * Plays an embedded video player without a video: a still scene with a progress bar whose
 * animation is the clock. The surrounding page and the player talk through postMessage, and a
 * message with only a seek keeps the present playing state. The id is not looked up; it merely
 * sets the hue.
 */
import { content } from '../../kit/answers';
import type { Routes } from '../../kit/call';

/**
 * The animation takes this in milliseconds, 20000, and posts 'ended' when it runs out.
 */
const LENGTH_SECONDS = 20;

/**
 * Gives a hue from 310 to 389; past 360 it wraps round. For 'a1' the sum is 97 + 49 = 146, the
 * remainder 66 and the hue 376, the same as 16.
 */
const hueOf = (videoId: string) =>
  310 + ([...videoId].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % 80);

/**
 * Shared by the player and the thumbnail, so both look alike for one id.
 */
const scene = (hue: number) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 360"
  width="480" height="360" preserveAspectRatio="xMidYMid slice">
  <rect width="480" height="360" fill="hsl(${hue} 70% 88%)"/>
  <circle cx="240" cy="180" r="125" fill="hsl(${hue} 70% 80%)"/>
  <path d="M222 150V112q2-14 36-32v70z" fill="hsl(${hue} 70% 45%)"/>
  <rect x="216" y="150" width="48" height="40" fill="#d9b36c"/>
  <rect x="210" y="190" width="60" height="84" rx="6" fill="#2b2230"/>
</svg>`;

/** Takes { play } and { seek } from the page around it and reports its state, as an embedded player does. */
const playerPage = (hue: number) => `<!doctype html>
<title>Video</title>
<style>
  body { margin: 0; overflow: hidden }
  svg { width: 100vw; height: 100vh }
  div { position: fixed; left: 0; bottom: 0; height: 3px; background: #e22 }
</style>
${scene(hue)}
<div></div>
<script>
  const progress = document.querySelector('div').animate({ width: ['0%', '100%'] }, ${LENGTH_SECONDS * 1000});
  progress.pause();
  progress.onfinish = () => parent.postMessage('ended');
  function setPlaying(play) {
    if (play) progress.play();
    else progress.pause();
    parent.postMessage(play ? 'playing' : 'paused');
  }
  onclick = () => setPlaying(progress.playState !== 'running');
  onmessage = ({ data }) => {
    if ('seek' in data) progress.currentTime = data.seek * 1000;
    setPlaying(data.play ?? progress.playState !== 'paused');
  };
</script>`;

export const routes: Routes = {
  'GET /video-player/:id': (call) => content('html', playerPage(hueOf(call.param('id')))),
  'GET /video-player/:id/thumbnail.svg': (call) => content('svg', scene(hueOf(call.param('id')))),
};
