/*
 * Adds a batcher named 'tone' to pixi, for textured meshes that bring a colour matrix of four rows
 * by five. The batcher packs each vertex into one run of words, the geometry tells the graphics
 * card how to read that run, and the shader applies the matrix to the textured colour. The order
 * of words in `packAttributes` and the offsets in `toneGeometry` must therefore change together.
 * Loading the module is enough, as the registration is its last statement.
 */
import {
  Batcher,
  type BatcherOptions,
  Buffer,
  BufferUsage,
  colorBitGl,
  compileHighShaderGlProgram,
  type DefaultBatchableMeshElement,
  ExtensionType,
  extensions,
  Geometry,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';
import type { ColorMatrix } from '../display/DisplayObject.ts';

/**
 * Colour matrices without a detour: every corner carries the matrix of its picture, so that a greyed row of a list costs
 * two changes of the batch and no texture of its own.
 */

const FLOATS = 6 + 20;

/**
 * Pixi's colours are premultiplied, but the matrix is meant for plain ones: red 0.25 at alpha 0.5
 * is divided back to 0.5, toned, clamped and multiplied by the new alpha. Empty pixels stay empty,
 * which avoids a division by zero and keeps the offsets from tinting the surroundings. Offsets
 * count on the scale of 0 to 1.
 */
const toneBit = {
  name: 'tone-bit',
  vertex: {
    header: `
      in vec4 aRed; in vec4 aGreen; in vec4 aBlue; in vec4 aAlpha; in vec4 aOffset;
      out vec4 vRed; out vec4 vGreen; out vec4 vBlue; out vec4 vAlpha; out vec4 vOffset;`,
    main: 'vRed = aRed; vGreen = aGreen; vBlue = aBlue; vAlpha = aAlpha; vOffset = aOffset;',
  },
  fragment: {
    header: 'in vec4 vRed; in vec4 vGreen; in vec4 vBlue; in vec4 vAlpha; in vec4 vOffset;',
    end: `
      vec4 plain = finalColor.a > 0. ? vec4(finalColor.rgb / finalColor.a, finalColor.a) : vec4(0.);
      vec4 toned = vec4(dot(vRed, plain), dot(vGreen, plain), dot(vBlue, plain), dot(vAlpha, plain)) + vOffset;
      toned = clamp(toned, 0., 1.);
      finalColor = finalColor.a > 0. ? vec4(toned.rgb * toned.a, toned.a) : vec4(0.);`,
  },
};

/**
 * By number of textures, because that number is compiled into the shader. Batchers with the same
 * limit share one.
 */
const shaders = new Map<number, Shader>();

function toneShader(maxTextures: number): Shader {
  let shader = shaders.get(maxTextures);
  if (!shader) {
    shader = new Shader({
      glProgram: compileHighShaderGlProgram({
        name: 'tone',
        bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, toneBit],
      }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
    });
    shaders.set(maxTextures, shader);
  }
  return shader;
}

class ToneBatcher extends Batcher {
  static extension = { type: [ExtensionType.Batcher], name: 'tone' } as const;
  readonly name = 'tone';
  /**
   * Counted in words of 4 bytes: 2 for the position, 2 for the texture coordinates, 1 for the
   * colour, 1 for texture and rounding, 20 for the matrix.
   */
  protected readonly vertexSize = FLOATS;
  readonly geometry = toneGeometry();
  readonly shader: Shader;

  constructor(options: BatcherOptions) {
    super(options);
    this.shader = toneShader(options.maxTextures);
  }

  packAttributes(
    element: DefaultBatchableMeshElement & { tone: ColorMatrix },
    floats: Float32Array,
    words: Uint32Array,
    index: number,
    textureId: number,
  ): void {
    const { positions, uvs, color, tone, transform: m } = element;
    // The texture's number sits in the upper 16 bits and the rounding flag in the lower: texture 3
    // with rounding gives 196609. The geometry reads the word as two 16-bit numbers.
    const textureAndRound = (textureId << 16) | element.roundPixels;
    let at = index;
    for (let i = 0; i < element.attributeSize * 2; i += 2) {
      const x = positions[i]!;
      const y = positions[i + 1]!;
      floats[at++] = m.a * x + m.c * y + m.tx;
      floats[at++] = m.b * x + m.d * y + m.ty;
      floats[at++] = uvs[i]!;
      floats[at++] = uvs[i + 1]!;
      // Both arrays view the same memory, so one counter serves them; these two words are bit
      // patterns and would be spoilt if written as floats.
      words[at++] = color;
      words[at++] = textureAndRound;
      // An attribute holds at most four numbers, so the fifth of each row (4, 9, 14 and 19) is
      // left out here and gathered into aOffset afterwards.
      for (let row = 0; row < 20; row += 5) {
        for (let column = 0; column < 4; column++) floats[at++] = tone[row + column]!;
      }
      for (let row = 0; row < 20; row += 5) floats[at++] = tone[row + 4]!;
    }
  }

  packQuadAttributes(): void {
    throw new Error('Pictures come as meshes');
  }
}

function toneGeometry(): Geometry {
  const buffer = new Buffer({
    data: new Float32Array(1),
    label: 'tone-batch',
    usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
    shrinkToFit: false,
  });
  // One element is only a start; pixi puts the batch's data in later. Without shrinking, a smaller
  // batch keeps the larger buffer.
  const indexBuffer = new Buffer({
    data: new Uint32Array(1),
    label: 'tone-batch-order',
    usage: BufferUsage.INDEX | BufferUsage.COPY_DST,
    shrinkToFit: false,
  });
  // 26 words make 104 bytes a vertex; the last attribute starts at word 22, byte 88, and fills the
  // rest.
  const stride = FLOATS * 4;
  const part = (word: number, format: 'float32x2' | 'float32x4' | 'unorm8x4' | 'uint16x2') => ({
    buffer,
    format,
    stride,
    offset: word * 4,
  });
  return new Geometry({
    attributes: {
      aPosition: part(0, 'float32x2'),
      aUV: part(2, 'float32x2'),
      aColor: part(4, 'unorm8x4'),
      aTextureIdAndRound: part(5, 'uint16x2'),
      aRed: part(6, 'float32x4'),
      aGreen: part(10, 'float32x4'),
      aBlue: part(14, 'float32x4'),
      aAlpha: part(18, 'float32x4'),
      aOffset: part(22, 'float32x4'),
    },
    indexBuffer,
  });
}

extensions.add(ToneBatcher);
