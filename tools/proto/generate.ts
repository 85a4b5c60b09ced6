/**
 * Turns the .proto files into the typed messages of `src/proto/gen/`: one file a package.
 *
 *     npm run proto
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import protobuf from 'protobufjs';

export const SCHEMA_DIR = fileURLToPath(new URL('../../src/proto/schema/', import.meta.url));
export const GEN_DIR = fileURLToPath(new URL('../../src/proto/gen/', import.meta.url));

const SCALARS: Record<string, string> = {
  int32: 'number',
  uint32: 'number',
  int64: 'bigint',
  float: 'number',
  double: 'number',
  bool: 'boolean',
  string: 'string',
};

/** All packages, as another implementation understands the same .proto files. */
export function loadSchemas(): protobuf.Root {
  const root = new protobuf.Root();
  root.resolvePath = (_origin, target) => join(SCHEMA_DIR, basename(target));
  root.loadSync(
    readdirSync(SCHEMA_DIR).filter(name => name.endsWith('.proto')),
    { keepCase: true },
  );
  root.resolveAll();
  return root;
}

/** File name to text. */
export function generate(): Map<string, string> {
  const files = new Map<string, string>();
  for (const space of loadSchemas().nestedArray) {
    if (space instanceof protobuf.Namespace) files.set(`${space.name}.ts`, packageFile(space));
  }
  return files;
}

function packageFile(space: protobuf.Namespace): string {
  const types = messagesOf(space);
  const imports = new Set(
    types
      .flatMap(type => type.fieldsArray)
      .map(field => field.resolvedType && packageOf(field.resolvedType))
      .filter(name => name && name !== space.name),
  );
  return [
    `// Made from ${space.name}.proto by "npm run proto". Change it there.`,
    `import { type MessageType, message } from '../message.ts';`,
    ...[...imports].sort().map(name => `import * as ${name} from './${name}.ts';`),
    ...types.map(type => `\n${messageText(type)}`),
    '',
  ].join('\n');
}

function messagesOf(space: protobuf.NamespaceBase): protobuf.Type[] {
  return space.nestedArray.flatMap(item => (item instanceof protobuf.Type ? [item, ...messagesOf(item)] : []));
}

function messageText(type: protobuf.Type): string {
  const name = localName(type);
  const fields = [...type.fieldsArray].sort((a, b) => a.id - b.id);
  const members = fields.map(field => `  ${field.name}: ${memberType(field)};\n`).join('');
  const specs = fields.map(field => `  [${field.id}, '${field.name}', ${kindOf(field)}],\n`).join('');
  const args = specs ? `'${fullName(type)}', [\n${specs}]` : `'${fullName(type)}'`;
  return [
    members ? `export interface ${name} {\n${members}}` : `export type ${name} = Record<never, never>;`,
    `export const ${name}: MessageType<${name}> = message(${args});`,
  ].join('\n');
}

function memberType(field: protobuf.Field): string {
  const single = field.resolvedType ? reference(field) : SCALARS[field.type];
  if (!single) throw new Error(`${field.fullName}: no support for ${field.type}`);
  if (field.repeated) return `${single}[]`;
  return field.resolvedType ? `${single} | null` : single;
}

function kindOf(field: protobuf.Field): string {
  const kind = field.resolvedType ? `() => ${reference(field)}` : `'${field.type}'`;
  return field.repeated ? `[${kind}]` : kind;
}

function reference(field: protobuf.Field): string {
  const type = field.resolvedType!;
  const own = packageOf(type) === packageOf(field.parent!);
  return own ? localName(type) : `${packageOf(type)}.${localName(type)}`;
}

const fullName = (type: protobuf.ReflectionObject) => type.fullName.slice(1);
const packageOf = (type: protobuf.ReflectionObject) => fullName(type).split('.')[0]!;
/** A message declared inside another carries the outer name: `Msg_Notice`. */
const localName = (type: protobuf.ReflectionObject) => fullName(type).split('.').slice(1).join('_');

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  rmSync(GEN_DIR, { recursive: true, force: true });
  mkdirSync(GEN_DIR, { recursive: true });
  for (const [name, text] of generate()) writeFileSync(join(GEN_DIR, name), text);
}
