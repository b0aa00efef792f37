package com.vantoro.app;

import android.app.Activity;
import android.content.Intent;
import android.content.pm.PackageInfo;
import android.content.pm.PackageManager;
import android.content.pm.Signature;
import android.net.Uri;
import android.os.Build;
import androidx.activity.result.ActivityResult;
import androidx.core.content.FileProvider;
import androidx.core.content.pm.PackageInfoCompat;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.ActivityCallback;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.io.File;
import java.util.Arrays;
import java.util.HashSet;
import java.util.Set;

/** Opens the system's installer with an update of this app. Other packages, signatures and older versions are rejected. */
@CapacitorPlugin(name = "Installer")
public class InstallerPlugin extends Plugin {

  @PluginMethod
  public void install(PluginCall call) {
    String path = Uri.parse(call.getString("path", "")).getPath();
    File file = new File(path == null ? "" : path);
    try {
      if (!isNextVersion(file)) {
        call.reject("refused");
        return;
      }
      String files = getContext().getPackageName() + ".fileprovider";
      Intent intent = new Intent(Intent.ACTION_INSTALL_PACKAGE)
        .setData(FileProvider.getUriForFile(getContext(), files, file))
        .putExtra(Intent.EXTRA_RETURN_RESULT, true)
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION);
      startActivityForResult(call, intent, "installed");
    } catch (PackageManager.NameNotFoundException | RuntimeException fault) {
      call.reject(fault.getMessage(), fault);
    }
  }

  @ActivityCallback
  private void installed(PluginCall call, ActivityResult result) {
    if (call == null) return;
    if (result.getResultCode() == Activity.RESULT_OK) call.resolve();
    else call.reject("cancelled");
  }

  private boolean isNextVersion(File file) throws PackageManager.NameNotFoundException {
    PackageManager packages = getContext().getPackageManager();
    String name = getContext().getPackageName();
    PackageInfo own = packages.getPackageInfo(name, signatureFlags());
    PackageInfo next = packages.getPackageArchiveInfo(file.getPath(), signatureFlags());
    return (
      next != null &&
      name.equals(next.packageName) &&
      !signersOf(next).isEmpty() &&
      signersOf(next).equals(signersOf(own)) &&
      PackageInfoCompat.getLongVersionCode(next) > PackageInfoCompat.getLongVersionCode(own)
    );
  }

  /** For packages that aren't installed, some phones fill in the older field only. */
  @SuppressWarnings("deprecation")
  private static int signatureFlags() {
    return Build.VERSION.SDK_INT >= Build.VERSION_CODES.P
      ? PackageManager.GET_SIGNING_CERTIFICATES | PackageManager.GET_SIGNATURES
      : PackageManager.GET_SIGNATURES;
  }

  @SuppressWarnings("deprecation")
  private static Set<Signature> signersOf(PackageInfo info) {
    boolean hasSigningInfo = Build.VERSION.SDK_INT >= Build.VERSION_CODES.P && info.signingInfo != null;
    Signature[] signers = hasSigningInfo ? info.signingInfo.getApkContentsSigners() : info.signatures;
    return signers == null ? new HashSet<>() : new HashSet<>(Arrays.asList(signers));
  }
}
