declare module 'svg2ttf' {
  export default function svg2ttf(
    svgFont: string,
    options?: { ts?: number; version?: string; description?: string; copyright?: string },
  ): { buffer: Uint8Array }
}
