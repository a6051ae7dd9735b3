/** Draws every picture file of the app, and the outlines of its vector pictures: npm run pictures. */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

import chromium from '@sparticuz/chromium'
import { chromium as browsers, type Browser, type Page } from 'playwright-core'

import type { Drawing } from './drawing'
import { events, information, injuries, plays, predictions } from './emptyStates'
import { icon } from './icon'
import { leagues } from './leagues'
import { writeOutlines } from './outlines'
import { toIndexedPng } from './png'
import { scenes } from './scenes'
import { spinners, toGif } from './spinners'

const ASSETS = join(__dirname, '../../src/assets')
/**
 * Pixels for each unit of a drawing: one of 640 by 360 becomes a file of 1280 by 720.
 */
const SCALE = 2

/**
 * Each key is a folder below the assets and each inner key a file name. Scenes and plays share a
 * folder, so a name used in both would keep only the play.
 */
const folders: Record<string, Record<string, Drawing>> = {
  images: { ...scenes, ...plays },
  'images/events': events,
  'images/injuries': injuries,
  'images/information': information,
  'images/predictions': predictions,
  'images/leagues': leagues,
  icon,
}

async function openPage(browser: Browser, scale: number) {
  const page = await browser.newPage({ deviceScaleFactor: scale })
  // The font travels inside the page, so it need not be installed. A browser loads such a font
  // only when some text uses it, hence the dot below; `draw` later replaces the dot, but the font
  // stays loaded.
  const font = readFileSync(require.resolve('@expo-google-fonts/lato/900Black/Lato_900Black.ttf')).toString('base64')
  await page.setContent(
    `<style>@font-face{font-family:Lato-Black;src:url(data:font/ttf;base64,${font})}body{margin:0}svg{display:block}</style>
     <span style="font-family:Lato-Black">.</span>`,
  )
  await page.evaluate('document.fonts.ready')
  return page
}

async function draw(page: Page, { width, height, shapes }: Drawing): Promise<Buffer> {
  // The screenshot takes in just the viewport, so this sets the size of the picture.
  await page.setViewportSize({ width, height })
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${shapes}</svg>`
  await page.evaluate(`document.body.innerHTML = ${JSON.stringify(svg)}`)
  return page.screenshot({ omitBackground: true })
}

/**
 * The browser itself decodes the file and gives four bytes for each pixel. They come back as
 * base64, built up in pieces because a call takes only a limited number of arguments.
 */
async function toPixels(page: Page, png: Buffer): Promise<Uint8ClampedArray> {
  const base64 = await page.evaluate(`(async () => {
    const image = new Image()
    image.src = 'data:image/png;base64,${png.toString('base64')}'
    await image.decode()
    const canvas = new OffscreenCanvas(image.width, image.height)
    const context = canvas.getContext('2d')
    context.drawImage(image, 0, 0)
    const { data } = context.getImageData(0, 0, image.width, image.height)
    let text = ''
    for (let at = 0; at < data.length; at += 32768) text += String.fromCharCode(...data.subarray(at, at + 32768))
    return btoa(text)
  })()`)
  return new Uint8ClampedArray(Buffer.from(base64 as string, 'base64'))
}

function write(name: string, bytes: Uint8Array) {
  const file = join(ASSETS, name)
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, bytes)
}

async function build() {
  await writeOutlines()
  const browser = await browsers.launch({ executablePath: await chromium.executablePath(), args: chromium.args })
  const sharp = await openPage(browser, SCALE)
  // The scale of a page is fixed when it opens, so soft drawings need a second page.
  const plain = await openPage(browser, 1)
  for (const [folder, drawings] of Object.entries(folders)) {
    for (const [name, drawing] of Object.entries(drawings)) {
      const png = await draw(drawing.soft ? plain : sharp, drawing)
      const size = [drawing.width * SCALE, drawing.height * SCALE] as const
      // Soft pictures are stored as the browser took them, at single size. Flat ones are reduced
      // to indexed colours, and the size given must match their pixels.
      write(`${folder}/${name}.png`, drawing.soft ? png : toIndexedPng(await toPixels(sharp, png), ...size))
    }
  }
  for (const [name, { frames, delay }] of Object.entries(spinners)) {
    const pixels: Uint8ClampedArray[] = []
    // One frame after the other, since all are drawn on the same page.
    for (const frame of frames) pixels.push(await toPixels(sharp, await draw(sharp, frame)))
    // Only the first frame's width is passed on, so all frames of a spinner need the same size.
    write(`${name}.gif`, toGif(pixels, frames[0].width * SCALE, delay))
  }
  await browser.close()
}

void build()
