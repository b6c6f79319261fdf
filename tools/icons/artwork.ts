/** Renders the bitmaps of the app. The loading video needs `ffmpeg`; without it the present one stays. */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import * as scenes from '../../assets-src/scenes';

const IMAGES = 'src/assets/images';
const FRAMES = 120;
const FRAME_RATE = 30;

const draw = (svg: string) => sharp(Buffer.from(svg));

async function loadingVideo() {
  const folder = mkdtempSync(join(tmpdir(), 'loading-video-'));
  try {
    await Promise.all(
      Array.from({ length: FRAMES }, (_, i) =>
        draw(scenes.loadingScene(i / FRAMES))
          .png()
          .toFile(join(folder, `${String(i).padStart(3, '0')}.png`)),
      ),
    );
    const input = ['-framerate', String(FRAME_RATE), '-i', join(folder, '%03d.png')];
    const coding = [
      '-c:v',
      'libx264',
      '-preset',
      'veryslow',
      '-crf',
      '27',
      '-pix_fmt',
      'yuv420p',
      '-movflags',
      '+faststart',
    ];
    execFileSync(
      'ffmpeg',
      ['-y', '-loglevel', 'error', ...input, ...coding, 'src/assets/videos/LoadingVideo.mp4'],
      {
        stdio: 'inherit',
      },
    );
  } finally {
    rmSync(folder, { recursive: true });
  }
}

async function render() {
  const pictures = {
    icon: scenes.icon,
    'adaptive-foreground': scenes.adaptiveForeground,
    'adaptive-background': scenes.adaptiveBackground,
    'adaptive-monochrome': scenes.adaptiveMonochrome,
    splash: scenes.splash,
    notification: scenes.notification,
  };
  for (const [name, svg] of Object.entries(pictures)) {
    await draw(svg).png({ compressionLevel: 9, palette: true, quality: 95 }).toFile(`${IMAGES}/${name}.png`);
  }
  await draw(scenes.fallback).webp({ quality: 85 }).toFile(`${IMAGES}/fallback.webp`);
  await draw(scenes.loadingScene(0))
    .jpeg({ quality: 86, mozjpeg: true })
    .toFile(`${IMAGES}/LoadingImage.jpg`);
  await loadingVideo();
}

render();
