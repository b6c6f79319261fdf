import type {
  NativeModuleAliasMap,
  NativeModuleTypeAnnotation,
  Nullable,
} from '@react-native/codegen/lib/CodegenSchema';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';
import type { Declaration, Type } from './type';

/** Reads a file from which React Native generates the native side of a module. */
export function readCodegenFile(file: string): Declaration {
  const parser = file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser();
  const [module] = Object.values(parser.parseFile(file).modules);
  if (module?.type !== 'NativeModule') throw new Error(`${file} specifies no module.`);
  const read = (annotation: Nullable<NativeModuleTypeAnnotation>) => readType(annotation, module.aliasMap);
  return new Map(
    module.spec.methods.map(({ name, typeAnnotation }) => {
      const type =
        typeAnnotation.type === 'NullableTypeAnnotation' ? typeAnnotation.typeAnnotation : typeAnnotation;
      const result = type.returnTypeAnnotation;
      const isAsync = result.type === 'PromiseTypeAnnotation';
      const params = type.params.map(({ optional, typeAnnotation: param }) => ({
        ...read(param),
        ...(optional && { isOptional: true }),
      }));
      return [name, { params, omissible: 0, isAsync, gives: read(isAsync ? result.elementType : result) }];
    }),
  );
}

function readType(annotation: Nullable<NativeModuleTypeAnnotation>, aliases: NativeModuleAliasMap): Type {
  switch (annotation.type) {
    case 'NullableTypeAnnotation':
      return { ...readType(annotation.typeAnnotation, aliases), isOptional: true };
    case 'TypeAliasTypeAnnotation': {
      const alias = aliases[annotation.name];
      return alias ? readType(alias, aliases) : { kind: 'anything' };
    }
    case 'ObjectTypeAnnotation':
      return {
        kind: 'object',
        properties: Object.fromEntries(
          annotation.properties.map(({ name, optional, typeAnnotation }) => [
            name,
            { ...readType(typeAnnotation, aliases), ...(optional && { isOptional: true }) },
          ]),
        ),
      };
    case 'GenericObjectTypeAnnotation':
      return { kind: 'object' };
    case 'ArrayTypeAnnotation':
      return { kind: 'list' };
    case 'FunctionTypeAnnotation':
      return { kind: 'function' };
    case 'VoidTypeAnnotation':
      return { kind: 'nothing' };
    case 'StringTypeAnnotation':
    case 'StringLiteralTypeAnnotation':
      return { kind: 'string' };
    case 'BooleanTypeAnnotation':
      return { kind: 'boolean' };
    case 'NumberTypeAnnotation':
    case 'DoubleTypeAnnotation':
    case 'FloatTypeAnnotation':
    case 'Int32TypeAnnotation':
      return { kind: 'number' };
    default:
      return { kind: 'anything' };
  }
}
