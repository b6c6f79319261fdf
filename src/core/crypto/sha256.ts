/*
 * Hashes a text's UTF-8 bytes with SHA-256 into 64 lowercase hex digits.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

export const digestSha256 = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));

/**
 * The hash is computed before the promise is returned, so a long text still blocks.
 */
export const hashSha256 = async (text: string): Promise<string> => digestSha256(text);
