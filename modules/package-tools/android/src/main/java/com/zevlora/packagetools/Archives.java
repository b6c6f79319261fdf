package com.zevlora.packagetools;

import java.io.File;
import java.io.FileInputStream;
import java.io.FileOutputStream;
import java.io.IOException;
import java.io.InputStream;
import java.io.OutputStream;
import java.security.GeneralSecurityException;
import java.security.MessageDigest;
import java.util.Enumeration;
import java.util.zip.ZipEntry;
import java.util.zip.ZipFile;
import java.util.zip.ZipOutputStream;

/** Zip archives and digests, streamed: an app package does not fit into the script's memory. */
final class Archives {
  private Archives() {}

  /** Packs the files that lie directly in the folder. */
  static void pack(File folder, File archive) throws IOException {
    File[] files = folder.listFiles(File::isFile);
    if (files == null) throw new IOException("No such folder");
    try (ZipOutputStream zip = new ZipOutputStream(new FileOutputStream(archive))) {
      for (File file : files) {
        zip.putNextEntry(new ZipEntry(file.getName()));
        try (InputStream content = new FileInputStream(file)) {
          copy(content, zip);
        }
        zip.closeEntry();
      }
    }
  }

  /** Writes nothing at all when one entry would land outside the folder. Links are unpacked as plain files. */
  static void unpack(File archive, File folder) throws IOException {
    try (ZipFile zip = new ZipFile(archive)) {
      for (Enumeration<? extends ZipEntry> entries = zip.entries(); entries.hasMoreElements(); ) {
        resolve(folder, entries.nextElement());
      }
      for (Enumeration<? extends ZipEntry> entries = zip.entries(); entries.hasMoreElements(); ) {
        ZipEntry entry = entries.nextElement();
        File target = resolve(folder, entry);
        File parent = entry.isDirectory() ? target : target.getParentFile();
        if (!parent.isDirectory() && !parent.mkdirs()) throw new IOException("Could not create a folder");
        if (entry.isDirectory()) continue;
        try (InputStream content = zip.getInputStream(entry);
            OutputStream output = new FileOutputStream(target)) {
          copy(content, output);
        }
      }
    }
  }

  private static File resolve(File folder, ZipEntry entry) throws IOException {
    String name = entry.getName();
    File target = new File(folder, name);
    boolean isInside = target.getCanonicalPath().startsWith(folder.getCanonicalPath() + File.separator);
    if (name.startsWith("/") || name.contains("\\") || !isInside) {
      throw new IOException("An entry leads out of the folder");
    }
    return target;
  }

  /** SHA-256 in lower-case hexadecimal. */
  static String digest(InputStream content) throws IOException, GeneralSecurityException {
    MessageDigest digest = MessageDigest.getInstance("SHA-256");
    byte[] buffer = new byte[65536];
    for (int count; (count = content.read(buffer)) > 0; ) digest.update(buffer, 0, count);
    StringBuilder text = new StringBuilder();
    for (byte part : digest.digest()) text.append(String.format("%02x", part));
    return text.toString();
  }

  private static void copy(InputStream from, OutputStream to) throws IOException {
    byte[] buffer = new byte[65536];
    for (int count; (count = from.read(buffer)) > 0; ) to.write(buffer, 0, count);
  }
}
